import { navigationService } from '@/ui/navigation/navigationService';

/** Goes back only from this entry on this screen: the member may have closed it meanwhile, and opened another one. */
export function leaveEntry(screenName: string, id: number | string): void {
  const route = navigationService.getCurrentRoute();
  if (route?.name !== screenName) return;
  const { entryDetails } = route.params as { entryDetails?: { id: number } };
  if (entryDetails?.id === Number(id)) navigationService.goBack();
}
