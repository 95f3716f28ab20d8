import { label, node, part, picture, Stretch, the, Label, type NodeSpec, type Prefab } from '../../../engine';
import { EntityModule } from '../../core/entity/entity-module';
import { GameState } from '../../core/flow/game-state';
import { gameEntry } from '../../core/game-entry';
import { BAR, LoadingBase } from '../../core/loading/loading-base';
import { UIModule } from '../../core/ui/ui-module';
import { welcome } from '../prefabs/welcome';

/** The services that outlive this scene. They start in this order. */
const framework: NodeSpec = node('framework', { with: [{ of: gameEntry, props: {} }] }, [
  node('UIModule', { with: [part(UIModule)] }),
  node('EntityModule', { with: [part(EntityModule)] }),
  node('GameState', { with: [part(GameState)] }),
]);

const loading = part(LoadingBase, {
  txtProgress: the(Label, '#percent'),
  maskNode: '#mask',
  txtVersion: the(Label, '#version'),
  progressBar: '#progressBar',
});

/** Of the bar's track. */
const RIM = 36;

export const loadingScene: Prefab = {
  name: 'Loading',
  bundle: 'loading',
  root: node('Loading', {}, [
    framework,
    node('Canvas', { with: [loading] }, [
      node('Main Camera'),
      ...welcome(),
      node('progressBar', { id: 'progressBar', at: [0, -308] }, [
        picture('bar', { shows: 'progress-track', size: [BAR + RIM, 64], insets: [32, 32, 32, 32] }),
        picture('mask', {
          id: 'mask',
          shows: 'progress-fill',
          size: [0, 28],
          insets: [14, 14, 14, 14],
          anchor: [0, 0.5],
          at: [-BAR / 2, 0],
        }),
      ]),
      label('txtProgressBar', { id: 'percent', text: '0%', at: [0, -352], fontSize: 30 }),
      label('txtVersion', {
        id: 'version',
        text: 'version 1.0.0',
        fontSize: 22,
        bold: false,
        with: [part(Stretch, { right: 24, bottom: 12 })],
      }),
    ]),
  ]),
};
