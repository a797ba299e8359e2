import '@zek/responsive-common-ui/tokens.css';
import './tokens.css';

export { Combobox } from './comboboxes/Combobox.tsx';
export { ComboboxMultiSelectable } from './comboboxes/ComboboxMultiSelectable.tsx';
export { ItemRenderer } from './comboboxes/ItemRenderer.tsx';
export { BlankPage } from './controls/BlankPage.tsx';
export { Button } from './controls/Button.tsx';
export { Checkbox } from './controls/Checkbox.tsx';
export { CompanyLogo } from './controls/CompanyLogo.tsx';
export { Icon } from './controls/Icon.tsx';
export { Preloader } from './controls/Preloader.tsx';
export { Print } from './controls/Print.tsx';
export { Alert } from './dialogs/Alert.tsx';
export { AlertLightbox } from './dialogs/AlertLightbox.tsx';
export { Lightbox } from './dialogs/Lightbox.tsx';
export { LibraryI18n, translate } from './text/LibraryI18n.tsx';
