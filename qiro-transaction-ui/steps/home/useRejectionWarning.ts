import { useEffect } from 'react';
import { line } from '#line';

/** Writes to the console what went wrong without anybody waiting for it. */
export function useRejectionWarning(): void {
  useEffect(() => {
    if (!line.warnsOfRejections) return;
    const warn = ({ reason }: PromiseRejectionEvent) =>
      console.warn(`UNHANDLED PROMISE REJECTION: ${reason}`);
    window.addEventListener('unhandledrejection', warn);
    return () => window.removeEventListener('unhandledrejection', warn);
  }, []);
}
