// The one dialog of the browser variants. It is plain DOM, so that it needs no React root and works from anywhere.

import { onBackKey } from '../history/backKey/index.web';
import { coverPage } from '../history/overPage/index.web';

type DialogAction<T> = { text: string; value: T; style?: 'default' | 'cancel' | 'destructive' };
type DialogOptions<T> = {
  title: string;
  message?: string;
  /** Stands between the message and the buttons. */
  content?: HTMLElement;
  actions: DialogAction<T>[];
  /** Escape and a press beside the dialog close it; the answer is then undefined. */
  cancelable?: boolean;
  role?: 'dialog' | 'alertdialog';
  /** False keeps the dialog open, such as while its content isn't valid. */
  canAnswer?: (value: T) => boolean;
  /** One full-width row for each action. */
  stacked?: boolean;
};

const CSS = `
.app-dialog{box-sizing:border-box;position:fixed;inset:0;margin:0 auto;padding:24px;border:0;width:100%;height:100%;
max-width:480px;max-height:none;display:flex;align-items:center;justify-content:center;background:rgba(15,30,35,.5);
font:16px/1.45 Roboto,system-ui,-apple-system,"Segoe UI",sans-serif;color:#1c2b30;outline:0}
.app-dialog::backdrop{background:none}
.app-dialog>div{box-sizing:border-box;width:100%;max-width:320px;max-height:100%;overflow:auto;padding:22px 22px 12px;
border-radius:16px;background:#fff;box-shadow:0 12px 40px rgba(0,0,0,.28)}
.app-dialog h2{margin:0 0 8px;font-size:18px;line-height:1.3;font-weight:600;overflow-wrap:anywhere}
.app-dialog p{margin:0 0 8px;color:#4c5d63;white-space:pre-wrap;overflow-wrap:anywhere;user-select:text}
.app-dialog input{box-sizing:border-box;width:100%;min-height:48px;margin:8px 0;padding:8px 12px;font:inherit;
color:inherit;border:1px solid #9db0b5;border-radius:10px;background:#fff}
.app-dialog nav{display:flex;flex-wrap:wrap;justify-content:flex-end;gap:4px;margin:8px -10px 0}
.app-dialog button{min-height:44px;min-width:64px;padding:8px 12px;border:0;border-radius:10px;background:none;
font:inherit;font-weight:600;color:#00626d;cursor:pointer}
.app-dialog button:hover{background:#eef4f5}
.app-dialog button:focus-visible{outline:2px solid #00626d;outline-offset:-2px}
.app-dialog .cancel{font-weight:400}
.app-dialog .destructive{color:#b3261e}
.app-dialog .stacked{flex-direction:column;align-items:stretch}
.app-dialog .stacked button{text-align:start}`;

const openDialogs: HTMLDialogElement[] = [];
let count = 0;

function element<K extends keyof HTMLElementTagNameMap>(tag: K, text = '', className = ''): HTMLElementTagNameMap[K] {
  const made = document.createElement(tag);
  made.textContent = text;
  if (className) made.className = className;
  return made;
}

/** Completes with the value of the action pressed, or undefined when the dialog was closed without one. */
export function showDialog<T>(options: DialogOptions<T>): Promise<T | undefined> {
  const { title, message, content, actions, cancelable = false, role = 'dialog', stacked = false } = options;
  if (!document.getElementById('app-dialog-style')) {
    document.head.append(Object.assign(element('style', CSS), { id: 'app-dialog-style' }));
  }
  return new Promise((resolve) => {
    // showModal keeps the focus inside and gives it back, also above the modals of React Native Web.
    const dialog = element('dialog', '', 'app-dialog');
    const id = `app-dialog-${++count}`;
    dialog.setAttribute('role', role);
    dialog.setAttribute('aria-modal', 'true');
    const panel = element('div');
    if (title) {
      panel.append(Object.assign(element('h2', title), { id: `${id}-title` }));
      dialog.setAttribute('aria-labelledby', `${id}-title`);
    }
    if (message) {
      panel.append(Object.assign(element('p', message), { id: `${id}-text` }));
      dialog.setAttribute(title ? 'aria-describedby' : 'aria-labelledby', `${id}-text`);
    }

    if (content) panel.append(content);

    let answer: T | undefined;
    const buttons = element('nav', '', stacked ? 'stacked' : '');
    buttons.setAttribute('role', 'group');
    for (const { text, value, style = 'default' } of actions) {
      const button = element('button', text, style);
      button.type = 'button';
      button.autofocus = style === 'cancel' && role === 'alertdialog';
      button.onclick = () => {
        if (options.canAnswer?.(value) === false) return;
        answer = value;
        dialog.close();
      };
      buttons.append(button);
    }
    panel.append(buttons);
    dialog.append(panel);

    // Caught before the app's own back key. Chromium closes a dialog on a second Escape whatever `cancel` says.
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || openDialogs.at(-1) !== dialog) return;
      event.preventDefault();
      event.stopImmediatePropagation();
      if (cancelable) dialog.close();
    };
    window.addEventListener('keydown', onKey, true);
    dialog.oncancel = (event) => {
      if (!cancelable) event.preventDefault();
    };
    dialog.onclick = (event) => {
      if (cancelable && event.target === dialog) dialog.close();
    };
    const stopBackKey = onBackKey(() => {
      if (cancelable) dialog.close();
      return true;
    });
    const uncover = coverPage();
    dialog.onclose = () => {
      stopBackKey();
      uncover();
      window.removeEventListener('keydown', onKey, true);
      openDialogs.splice(openDialogs.indexOf(dialog), 1);
      dialog.remove();
      resolve(answer);
    };
    document.body.append(dialog);
    openDialogs.push(dialog);
    dialog.showModal();
  });
}
