import type { Page } from 'playwright-core';
import { openApp } from './journey';

export const buyer = {
  type: 'carFinance',
  brkc: 'sandbox-cars',
  country: 'Pakistan',
  environment: 'production',
  user: {
    id: 'car-buyer',
    name: 'Sana Malik',
    email: 'sana@example.com',
    contactNumber: '03001234567',
    cnic: '42101-1234567-1',
  },
};

/** Opens car finance by itself. */
export const openCars = (page: Page, props: object = buyer): Promise<void> =>
  openApp(page, `/root/carFinance?props=${encodeURIComponent(JSON.stringify(props))}`);
