const PREFIXES: Record<string, string> = { SGD: 'S$', SG: 'S$', HKD: 'HK$', HK: 'HK$' };

class CurrencyFormatters {
  private readonly amountFormat = new Intl.NumberFormat('en-US', {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  });

  /** "-S$1,000.00". Takes a currency code or a market code; the amount may be a string. */
  formatCurrency = (amount: number | string, currency = 'USD'): string => {
    const value = Number(amount);
    const sign = value < 0 ? '-' : '';
    return `${sign}${PREFIXES[currency] ?? '$'}${this.amountFormat.format(Math.abs(value))}`;
  };
}

export const currencyFormatters = new CurrencyFormatters();
