import { useEffect } from 'react';
import { say } from './say.ts';

/** Milliseconds that something may take without a word. */
const SILENCE = 500;

/** What is waited for now; an empty text stands for whatever loads. */
const waits = new Set<{ text: string }>();
let told = '';
let isTellingSoon = false;

/** Says that the participant has to wait for something and, unless it has a text of its own, that it is there. */
export function useWaiting(isWaiting: boolean, text = ''): void {
  useEffect(() => (isWaiting ? wait(text) : undefined), [isWaiting, text]);
}

/** Says the text where work takes its time, whoever waits for it. */
export async function sayWhile<Result>(work: Promise<Result>, text: string): Promise<Result> {
  const end = wait(text);
  try {
    return await work;
  } finally {
    end();
  }
}

function wait(text: string): () => void {
  const entry = { text };
  waits.add(entry);
  tellSoon();
  return () => {
    waits.delete(entry);
    tellSoon();
  };
}

/** Called by what stands in place of something that could not be loaded, or it would be said to be there. */
export function useFailedWait(): void {
  useEffect(() => {
    told = '';
  }, []);
}

function tellSoon(): void {
  if (isTellingSoon) return;
  isTellingSoon = true;
  setTimeout(() => {
    isTellingSoon = false;
    tell();
  }, SILENCE);
}

function tell(): void {
  const region = document.querySelector<HTMLElement>('[data-loading]');
  const { loading = '', loaded = '' } = region?.dataset ?? {};
  const texts = [...waits].map(({ text }) => text);
  const next = texts.find(Boolean) ?? (texts.length > 0 ? loading : '');
  if (next === told) return;
  if (next) say(next);
  else if (told === loading) say(loaded);
  told = next;
}
