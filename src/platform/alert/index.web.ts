/**
 * Shows a message in a modal dialog element built anew for each call, or in window.alert where the
 * browser has no showModal. The dialog's close event removes the element and resolves the promise,
 * so each way of closing it ends the same.
 */
const LOOK = `
  border: 0; border-radius: 14px; padding: 20px; max-width: min(300px, 80vw); text-align: center;
  white-space: pre-line; font: 15px/1.5 system-ui, sans-serif; color: #222;`;
const BUTTON = `
  margin-top: 16px; width: 100%; padding: 10px; border: 0; border-radius: 8px;
  font: 600 15px system-ui, sans-serif; color: #fff; background: #1766bb;`;

/** The system's own dialog with one button; resolves once the member has dismissed it. */
export function systemAlert(title: string, message: string, button: string): Promise<void> {
  return new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    const heading = document.createElement('strong');
    const text = document.createElement('div');
    const close = document.createElement('button');
    dialog.style.cssText = LOOK;
    close.style.cssText = BUTTON;
    heading.textContent = title;
    text.textContent = message;
    close.textContent = button;
    close.onclick = () => dialog.close();
    // The Escape key closes a modal dialog without a click on the button, but this event comes
    // then too.
    dialog.onclose = () => {
      dialog.remove();
      resolve();
    };
    // iPhones have it from iOS 15.4 on.
    if (!dialog.showModal) {
      // alert blocks the page until it is dismissed, so resolving right after it isn't too early.
      window.alert(`${title}\n\n${message}`);
      resolve();
      return;
    }
    dialog.append(heading, text, close);
    // showModal throws for an element that isn't in the document, so this has to come first.
    document.body.append(dialog);
    dialog.showModal();
  });
}
