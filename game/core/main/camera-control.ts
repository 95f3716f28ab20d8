import { camera, Component } from '../../../engine';
import { Lite } from '../lite';

/** Hands the camera to the game flow; levels zoom in and back out with it. */
export class CameraControl extends Component {
  override onLoad(): void {
    Lite.myGame.mainCamera = camera;
  }
}
