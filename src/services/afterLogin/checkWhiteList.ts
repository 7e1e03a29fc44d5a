import { WhiteListService, WhiteTypes } from '@/services/WhiteListService';
import { AppActions } from '@/store/appSlice';

/** Which of the features that only some customers see are open to this one. */
export async function checkWhiteList(): Promise<void> {
  AppActions.setOBModoSuccess({ obModoSuccess: await WhiteListService.enabledCuil(WhiteTypes.MODO) });
  AppActions.setDocInAppEnabled({
    docInAppEnabled: await WhiteListService.enabledCuil(WhiteTypes.DOC_IN_APP),
  });
  AppActions.setFciEnabled({ fciEnabled: true }); // funds are open to everybody by now
}
