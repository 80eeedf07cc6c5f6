/**
 * Lists what the shop sells and defines a basket as pairs of product and quantity. A product can
 * hold a basket of its own, as the kit does with 6 + 5 + 5 + 4 = 20 boxes.
 */
export interface Product {
  code: string;
  name: string;
  description: string;
  /** The US price; 0 for a gift. */
  cents: number;
  /** What a kit is made of. */
  components?: Basket;
  isFinalSale?: boolean;
}

export type Basket = [product: Product, quantity: number][];

const product = (code: string, name: string, description: string, cents: number): Product => ({
  code,
  name,
  description,
  cents,
});

/**
 * These four stand apart from the list so that the kit can refer to the same objects.
 */
const lemonBars = product('LB01', 'Lemon bars', 'Zestlet lemon bars, box of 7', 1850);
const cocoaShake = product('CS01', 'Cocoa shake', 'Zestlet cocoa shake, box of 7', 2150);
const tomatoSoup = product('TS01', 'Tomato soup', 'Zestlet tomato soup, box of 7', 2050);
const berryOats = product('BO01', 'Berry oats', 'Zestlet berry oats, box of 7', 1950);

/**
 * `satisfies` checks each entry yet keeps the exact keys, so a mistyped product name does not
 * compile.
 */
export const products = {
  lemonBars,
  cocoaShake,
  tomatoSoup,
  berryOats,
  shaker: product('SH01', 'Shaker', 'Shaker bottle', 1200),
  booklet: product('RB01', 'Recipe booklet', 'Recipe booklet', 0),
  vitamins: {
    ...product('DV01', 'Daily vitamins', 'Daily vitamins, 30 tablets', 2400),
    isFinalSale: true,
  },
  kit: {
    ...product('KT01', 'KELVORA Kit', 'KELVORA Kit, Zestlets for 30 days', 34_950),
    components: [
      [cocoaShake, 6],
      [lemonBars, 5],
      [tomatoSoup, 5],
      [berryOats, 4],
    ],
  },
} satisfies Record<string, Product>;

export const pictureName = ({ code }: Product) => `${code}.png`;
