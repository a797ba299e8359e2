/** Milliseconds after which a text is gone: whoever reads on through the page later does not come upon it. */
const STAY = 5000;

/** Lets screen readers say a text once they have finished what they say now. Nobody sees it. */
export function say(text: string): void {
  // Found in the page, since apps that share the kit may have copies of this file.
  const dialogs = document.querySelectorAll('dialog:modal');
  const region = (dialogs[dialogs.length - 1] ?? document).querySelector('[data-says]');
  const said = document.createElement('p');
  said.textContent = text;
  region?.append(said);
  setTimeout(() => said.remove(), STAY);
}
