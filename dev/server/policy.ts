import { readFileSync } from 'node:fs';

const README = new URL('../../README.md', import.meta.url);

/**
 * The content security policy that the README gives to whoever serves the pages. Here one server has all that they
 * need, and the phone too. `scripts` are sources that only the stand-ins have.
 */
export function readPolicy(scripts: string): string {
  const [, policy = ''] = /Content-Security-Policy:\n(.*?)\n```/s.exec(readFileSync(README, 'utf8')) ?? [];
  return policy
    .replace(/https:\/\/\S+\.example/g, "'self'")
    .replace('script-src', `script-src ${scripts}`)
    .replace(/\s+/g, ' ');
}
