import './tokens/tokens.css';

export { BUTTON_TYPE, Button, type ButtonProps } from './fields/Button.tsx';
export { ComboBox, type ComboBoxProps } from './fields/ComboBox.tsx';
export { ComboOption, type ComboOptionProps } from './fields/ComboOption.tsx';
export { TextInput, type TextInputProps } from './fields/TextInput.tsx';
export { SkeletonPreloader, type SkeletonPreloaderProps } from './loading/SkeletonPreloader.tsx';
export { Spinner, type SpinnerProps } from './loading/Spinner.tsx';
