import { label, node, part, the, Label, type NodeSpec, type Prefab } from '../../../engine';
import { EntityModule } from '../../script/entity/entity-module';
import { GameState } from '../../script/flow/game-state';
import { gameEntry } from '../../script/game-entry';
import { LoadingBase } from '../../script/loading/loading-base';
import { UIModule } from '../../script/ui/ui-module';

/** The services that outlive this scene. They start in this order. */
const framework: NodeSpec = node('framework', { with: [part(gameEntry)] }, [
  node('UIModule', { with: [part(UIModule)] }),
  node('EntityModule', { with: [part(EntityModule)] }),
  node('GameState', { with: [part(GameState)] }),
]);

const loading = part(LoadingBase, {
  txtProgress: the(Label, '#percent'),
  maskNode: '#bar',
  txtVersion: the(Label, '#version'),
  progressBar: '#progressBar',
});

/** Shown before any picture is loaded: it is made of text and plain shapes. */
export const loadingScene: Prefab = {
  name: 'Loading',
  bundle: '',
  root: node('Loading', {}, [
    framework,
    node('Canvas', { with: [loading] }, [
      node('Main Camera'),
      node('progressBar', { id: 'progressBar', at: [0, -200] }, [node('mask', { id: 'bar', size: [0, 30], anchor: [0, 0.5], at: [-275, 0] })]),
      label('txtProgressBar', { id: 'percent', text: '0%', at: [0, -260], fontSize: 34 }),
      label('txtVersion', { id: 'version', text: 'version 1.0.0', at: [0, -340], fontSize: 22, bold: false }),
    ]),
  ]),
};
