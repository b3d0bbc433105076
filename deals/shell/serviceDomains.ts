import { type Environment, getEnvironment } from './initialProps';

/** The base address of a service in each environment. It ends with "/" where the service's paths don't begin with it. */
export type ServiceDomains = Record<Environment, string>;

const everywhere = (domain: string): ServiceDomains => ({ beta: domain, stage: domain, production: domain });

// A build can point the SDK to another main service, whose configuration then names all the others.
const main = process.env.EXPO_PUBLIC_DEALS_DOMAIN;

export const DOMAINS: ServiceDomains = main
  ? everywhere(main)
  : {
      beta: 'https://beta.deals.brisko.example/',
      stage: 'https://stage.deals.brisko.example/',
      production: 'https://deals.brisko.example/',
    };
export const ANALYTICS_DOMAINS = everywhere('https://analytics.brisko.example/');
export const REWARDS_DOMAINS = everywhere('https://rewards.brisko.example/');
export const NOTIFICATION_DOMAINS = everywhere('https://stage.notifications.brisko.example');
export const REDEMPTION_PROMO_DOMAINS = everywhere('https://promo.brisko.example');
export const CAR_FINANCE_DOMAINS: ServiceDomains = {
  beta: 'https://stage.deals.brisko.example:3334',
  stage: 'https://stage.cars.brisko.example',
  production: 'https://cars.brisko.example',
};
export const MERROW_DOMAINS = everywhere('https://recognition.brisko.example');

// The partner that redeems some deals on pages of its own.
export const PARTNER_API_DOMAIN = process.env.EXPO_PUBLIC_PARTNER_API_DOMAIN || 'https://api.partner.example';
export const PARTNER_PAGES_DOMAIN = process.env.EXPO_PUBLIC_PARTNER_PAGES_DOMAIN || 'https://partner.example';

/** The service's address in an environment; nothing for a start without a known one. */
export const domainOf = (domains: ServiceDomains, environment = getEnvironment()): string | undefined =>
  environment && domains[environment];
