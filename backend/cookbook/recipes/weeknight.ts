import type { Recipe } from '../Recipe';

/** More than 15 minutes, and up to half an hour. */
export const WEEKNIGHT_RECIPES: Recipe[] = [
  {
    id: 502,
    cuisine: 'mediterranean',
    dish: 'plate',
    minutes: 25,
    servings: 2,
    amounts: { salmon: 12, asparagus: 2, tomatoes: 1, lemon: 2, dill: 2 },
    en: [
      'Lemon Dill Salmon',
      'Lay the salmon, asparagus and tomatoes on a lined tray.',
      'Season with salt and half the lemon juice and roast at 400°F for 14 minutes.',
      'Finish with the dill and the rest of the juice.',
    ],
    es: [
      'Salmón al limón y eneldo',
      'Coloque el salmón, los espárragos y los tomates en una bandeja.',
      'Sazone con sal y la mitad del limón y ase a 400 °F durante 14 minutos.',
      'Termine con el eneldo y el resto del jugo.',
    ],
  },
  {
    id: 505,
    cuisine: 'asian',
    dish: 'skillet',
    minutes: 20,
    servings: 4,
    amounts: { steak: 24, broccoli: 6, soySauce: 3, ginger: 3, garlic: 2, sesame: 1 },
    en: [
      'Beef and Broccoli',
      'Slice the steak thinly and sear it in a very hot pan; set it aside.',
      'Steam the broccoli in the same pan with a splash of water.',
      'Return the steak with the soy sauce, ginger and garlic, and top with sesame.',
    ],
    es: [
      'Res con brócoli',
      'Corte la carne en tiras finas, séllela a fuego vivo y resérvela.',
      'Cueza el brócoli en la misma sartén con un poco de agua.',
      'Devuelva la carne con la soya, el jengibre y el ajo, y esparza el sésamo.',
    ],
  },
  {
    id: 506,
    cuisine: 'asian',
    dish: 'bowl',
    minutes: 30,
    servings: 2,
    amounts: {
      tofu: 20,
      rice: 1,
      redCabbage: 1,
      cucumber: 1,
      soySauce: 2,
      sesame: 1,
      scallions: 2,
    },
    en: [
      'Crispy Tofu Bowl',
      'Press the tofu dry, cube it and toss it with half the soy sauce.',
      'Bake at 425°F for 20 minutes while you warm the cauliflower.',
      'Fill bowls with tofu and vegetables and add the remaining seasonings.',
    ],
    es: [
      'Tazón de tofu crujiente',
      'Escurra el tofu, córtelo en cubos y mézclelo con la mitad de la soya.',
      'Hornee a 425 °F durante 20 minutos mientras calienta la coliflor.',
      'Sirva el tofu y las verduras en tazones con el resto de los condimentos.',
    ],
  },
  {
    id: 507,
    cuisine: 'italian',
    dish: 'frittata',
    minutes: 25,
    servings: 4,
    isLocked: true,
    amounts: { eggs: 10, spinach: 4, tomatoes: 2, feta: 3, basil: 2 },
    en: [
      'Spinach and Feta Frittata',
      'Wilt the spinach in a 10-inch ovenproof pan.',
      'Pour in the beaten eggs and dot with the tomatoes and feta.',
      'Bake at 375°F for 15 minutes and top with the basil.',
    ],
    es: [
      'Frittata de espinacas y feta',
      'Saltee las espinacas en una sartén de 10 pulgadas apta para horno.',
      'Vierta los huevos batidos y reparta los tomates y el feta.',
      'Hornee a 375 °F durante 15 minutos y decore con la albahaca.',
    ],
  },
];
