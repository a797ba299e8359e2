/** Now, as a form writes when it was submitted: the page's own date, and a time on a clock of twelve hours. */
export function submissionTime(): string {
  const now = new Date();
  const date = now.toLocaleDateString(undefined, { day: '2-digit', month: '2-digit', year: 'numeric' });
  const time = now.toLocaleTimeString(undefined, { hour: '2-digit', minute: '2-digit', hour12: true });
  return `${date} ${time}`;
}
