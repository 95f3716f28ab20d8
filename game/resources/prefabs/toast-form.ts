import { label, prefab } from '../../../engine';
import { ToastForm } from '../../script/ui/toast-form';

export const toastForm = prefab('toastForm', ToastForm, { msgText: '#text' }, [label('text', { id: 'text', fontSize: 34 })]);
