import type { Identifier } from '@/core/http/shapes';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';

export interface NamedCollection {
  id: Identifier;
  displayName: string;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    /** `recipeCategory` is the title. */
    Collection: { collection: NamedCollection; recipeCategory?: string };
  }
}

export function useOpenCollection() {
  const { navigate } = useNavigation();
  return (collection: NamedCollection) =>
    navigate(structuredScreens.main.tabs.verdalo.collection, {
      collection,
      recipeCategory: collection.displayName,
    });
}
