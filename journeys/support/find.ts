import type { Locator, Page } from 'playwright-core';

const ROLES = ['link', 'tab', 'menuitem', 'checkbox', 'radio', 'switch', 'option', 'combobox'] as const;

// Screens below the one in front stay in the page, hidden from assistive technology only.
const inFront = (page: Page) => page.locator(':not([aria-hidden="true"] *)');

/** What a person can press: by its accessible name, else by its test id. */
export function pressable(page: Page, name: string): Locator {
  const byRole = ROLES.reduce(
    (all, role) => all.or(page.getByRole(role, { name, exact: true })),
    page.getByRole('button', { name, exact: true }),
  );
  return byRole.or(page.getByTestId(name).and(inFront(page))).filter({ visible: true });
}

/** A text field: by its label, its placeholder or its test id. */
export function field(page: Page, name: string): Locator {
  return page
    .getByRole('textbox', { name, exact: true })
    .or(page.getByLabel(name, { exact: true }).and(page.locator('input, textarea')))
    .or(page.getByPlaceholder(name, { exact: true }))
    .or(page.getByTestId(name))
    .and(inFront(page))
    .filter({ visible: true });
}

/** A text on the screen in front. */
export function text(page: Page, words: string | RegExp): Locator {
  return page.getByText(words).and(inFront(page)).filter({ visible: true });
}
