import { label, picture, prefab } from '../../../engine';
import { ToastForm } from '../../core/ui/toast-form';

export const toastForm = prefab('toastForm', ToastForm, { msgText: '#text', panel: '#panel' }, [
  picture('panel', { id: 'panel', shows: 'toast', size: [400, 88], insets: [44, 44, 44, 44] }),
  label('text', { id: 'text', fontSize: 34, color: 0xfff7ea }),
]);
