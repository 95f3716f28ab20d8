import { node, part, prefab, label, type BundleContent } from '../../engine';
import { Stretch } from '../../engine/widgets/stretch';
import { UIForm } from '../script/ui/ui-form';
import { transitionForm } from '../script/ui/transition-form';
const homeForm = prefab('homeForm', UIForm, {}, [label('name', { text: 'homeForm' })], { with: [part(Stretch)] });
const transition = prefab('transitionForm', transitionForm, { animNode1: '#a', animNode2: '#b' }, [node('a', { id: 'a' }), node('b', { id: 'b' }, [node('1'), node('2'), node('3')])], {});
export default { forms: [homeForm, transition] } satisfies BundleContent;
