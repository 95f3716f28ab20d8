import { node, part, prefab, label, type BundleContent } from '../../engine';
import { Stretch } from '../../engine/widgets/stretch';
import { UIForm } from '../script/ui/ui-form';
const endForm = prefab('endForm', UIForm, {}, [label('name', { text: 'endForm' }), node('x')], { with: [part(Stretch)] });
export default { forms: [endForm] } satisfies BundleContent;
