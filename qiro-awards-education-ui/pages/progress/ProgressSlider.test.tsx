/*
 * Checks when the row of award types counts as full, in the current build and the one before, by
 * opening the progress page and reading one class of the wrapper.
 */
import { reply } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { current, previous } from '#line';
import { openPortal } from '#testing/openPortal.tsx';

const TWO = ['RSA', 'OPT'];
const THREE = ['RSA', 'OPT', 'ESPP'];

// Two award types are enough in the current build, while the one before takes three. A narrow
// screen or an offer leaves two places, so that even three are not full.
test.each([
  { name: 'two award types', line: current, awards: TWO, isFull: true },
  { name: 'two award types in the build before', line: previous, awards: TWO, isFull: false },
  { name: 'three in the build before', line: previous, awards: THREE, isFull: true },
  { name: 'one award type', line: current, awards: ['RSA'], isFull: false },
  { name: 'a narrow screen', line: current, awards: THREE, isWide: false, isFull: false },
  { name: 'an offer above the dashboard', line: current, awards: THREE, hideCta: false, isFull: false },
])('the row of progress is full with $name: $isFull', async (given) => {
  const { line, awards, isWide = true, hideCta = true, isFull } = given;
  await openPortal('/myprogress', {
    line,
    isWide,
    prepare(phone) {
      phone.answer('/company-settings', reply({ hideCta }));
      phone.answer('/participant-info-aggregated', reply({ awards: awards.map((name) => ({ name })) }));
    },
  });
  await expect.element(page.getByRole('main')).toBeVisible();
  const wrapper = document.querySelector('.progressBar__sliderWrapper');
  // The class marks a row that is not full, hence the negation. A missing wrapper gives undefined
  // and fails either way.
  expect(wrapper?.classList.contains('progressBar__sliderWrapper--noSpacing')).toBe(!isFull);
});
