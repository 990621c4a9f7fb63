import { areNotificationsEnabled } from '@/platform/permissions/notificationPermission';
import type { Messages, Notification } from '@/platform/showNotification';

const NAME = 'phone-notification';

const look = {
  box: `position: fixed; z-index: 9999; top: 8px; left: 8px; right: 8px; max-width: 420px; margin: auto; display: flex;
    border-radius: 16px; background: #26282c; box-shadow: 0 6px 24px rgba(0, 0, 0, 0.35); font-family: Roboto-Regular, sans-serif;`,
  button: 'border: 0; background: none; color: #ffffff; font: inherit; text-align: left; cursor: pointer;',
  message:
    'flex: 1; min-width: 0; padding: 14px 0 14px 16px; font-size: 14px; line-height: 20px; overflow-wrap: anywhere;',
  title: 'display: block; font-family: Roboto-Bold, sans-serif;',
  close: 'width: 48px; font-size: 20px; text-align: center;',
};

function make(tag: string, style: string, text: string | null = ''): HTMLElement {
  const element = document.createElement(tag);
  element.style.cssText = style;
  element.textContent = text;
  return element;
}

const openers: { [From in keyof Messages]?: (message: Messages[From]) => void } = {};

export function onNotificationTap<From extends keyof Messages>(
  from: From,
  open: (message: Messages[From]) => void,
): void {
  Object.assign(openers, { [from]: open });
}

/** Draws what the phone would show over whatever is on the screen. It stays until it is tapped, put away or replaced. */
export async function showNotification({ title, body, from, message }: Notification): Promise<void> {
  if (!(await areNotificationsEnabled())) return;
  const box = make('div', look.box);
  const words = make('button', look.button + look.message);
  const close = make('button', look.button + look.close, '×');
  close.ariaLabel = 'Dismiss';
  box.role = 'alert';
  box.className = NAME;
  words.append(make('b', look.title, title), make('span', '', body));
  box.append(words, close);
  box.onclick = ({ target }) => {
    box.remove();
    // The compiler does not see that a message goes only to its own service.
    if (target !== close) openers[from]?.(message as never);
  };
  clearNotifications();
  document.body.append(box);
  box.animate([{ transform: 'translateY(-120%)' }, { transform: 'none' }], { duration: 250, easing: 'ease-out' });
}

export function clearNotifications(): void {
  for (const box of document.querySelectorAll(`.${NAME}`)) box.remove();
}
