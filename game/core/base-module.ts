import { Component } from '../../engine';

/** A service of the framework. Some sit on nodes of the first scene, others are plain members of the app root. */
export class BaseModule extends Component {
  moduleName = '';
}
