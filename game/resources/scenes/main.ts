import { node, part, type Prefab } from '../../../engine';
import { AudioModule } from '../../core/audio/audio-module';
import { CameraControl } from '../../core/main/camera-control';
import { MainBase } from '../../core/main/main-base';
import { loadingOverlay } from '../prefabs/loading-overlay';
import { farewell } from '../prefabs/welcome';
import { btnClick } from '../sounds';

/** Where everything happens once the game has loaded: all screens hang on its canvas. */
export const mainScene: Prefab = {
  name: 'Main',
  bundle: 'resources',
  root: node('Main', {}, [
    node('AudioModule', { with: [part(AudioModule, { btnSound: btnClick })] }),
    node('Canvas', { with: [part(MainBase)] }, [
      node('Main Camera', { with: [part(CameraControl)] }),
      node('mapNode'),
      loadingOverlay.root,
      farewell(),
    ]),
    // One camera sees everything, and nodes hear their own touches: these only keep their places.
    node('BGCamera'),
    node('UICamera'),
    node('touch'),
  ]),
};
