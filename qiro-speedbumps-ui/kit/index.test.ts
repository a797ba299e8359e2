/*
 * Pins the kit's public names, so that adding or removing an export fails until the list is
 * changed too.
 */
import { expect, test } from 'vitest';
import * as kit from './index.ts';

test('the kit offers these names and no others', () => {
  const names =
    'ACCORDION_TYPE ALIGN Accordion BUTTON_TYPE Button Carousel Checkbox ComboBox ComboOption CompanyLogo DefaultRenderer Flyout LanguageSelector LayoutGrid LayoutGridColumn LayoutGridRow Link LinkList Modal NOTIFY_TYPE Notify NotifyItem PADDING PageWrapper RadioGroup SkeletonPreloader Spinner StepProgressBar TRANSITION_TYPE TabbedSection Text TextInput Toggle VStepProgressBar useSizes';
  // Exported types do not exist at run time and are not listed. Sorting both sides makes the order
  // irrelevant.
  expect(Object.keys(kit).sort()).toEqual(names.split(' ').sort());
});
