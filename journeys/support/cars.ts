import type { Page } from 'playwright-core';
import { carBuyer } from '../../sandbox/starts';
import { text } from './find';
import { fill, openApp, press, see } from './journey';

/** Opens car finance by itself, as a known customer unless told otherwise. */
export const openCars = (page: Page, props: object = {}): Promise<void> =>
  openApp(page, `/root/carFinance?props=${encodeURIComponent(JSON.stringify({ ...carBuyer, ...props }))}`);

/** Answers the questions that begin with the income: without any commitments. */
export async function answerWithIncome(page: Page, income: number): Promise<void> {
  await fill(page, 'Your monthly income', String(income));
  await press(page, 'Next');
  for (const question of ['existing car loans?', 'existing other loans?', 'credit cards?']) {
    await see(page, new RegExp(question.replace('?', '\\?')));
    await press(page, 'No');
  }
}

/** Types beside a slider of the same name. */
export const typeValue = (page: Page, name: string, value: number): Promise<void> =>
  page.getByRole('textbox', { name, exact: true }).fill(String(value));

/** From a car's page to the first question. */
export async function chooseFinancing(page: Page, financing: string, insurance: string): Promise<void> {
  await press(page, financing);
  await text(page, insurance).click();
  await press(page, 'Next');
}
