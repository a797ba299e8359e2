import { reply, type StandInPhone, standIn } from '@zek/dev/testing';

/** Stands in for a participant who prefers euros, of 0.80 US dollars each, where a share costs 50 US dollars. */
export function standInWithEuros(): StandInPhone {
  const services = standIn();
  services.answer('/stock-quote', reply({ stockPrice: 50, currencyCode: 'USD' }));
  services.answer('/participant-summary', reply({ preferredCurrency: 'EUR' }));
  services.answer('-currency-summary', reply([{ code: 'EUR', exchangeRate: 0.8, name: 'EUR - Euro' }]));
  return services;
}
