import { WhiteListService, WhiteTypes } from '@/services/WhiteListService';
import { AppActions } from '@/store/appSlice';

/** Loads which of the features for selected customers are open to this one. */
export async function checkWhiteList(): Promise<void> {
  AppActions.setFciEnabled({ fciEnabled: true }); // funds are open to everybody by now
  AppActions.setOBModoSuccess({ obModoSuccess: await WhiteListService.enabledCuil(WhiteTypes.MODO) });
  AppActions.setDocInAppEnabled({
    docInAppEnabled: await WhiteListService.enabledCuil(WhiteTypes.DOC_IN_APP),
  });
}
