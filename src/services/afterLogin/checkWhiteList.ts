import { WhiteListService, WhiteTypes } from '@/services/WhiteListService';
import { AppActions } from '@/store/appSlice';
import { briefly } from '@/utils/openCalls';

const isListed = (type: WhiteTypes) => briefly(() => WhiteListService.enabledCuil(type));

/** Loads which of the features for selected customers are open to this one. */
export async function checkWhiteList(): Promise<void> {
  AppActions.setFciEnabled({ fciEnabled: true }); // funds are open to everybody by now
  AppActions.setOBModoSuccess({ obModoSuccess: await isListed(WhiteTypes.MODO) });
  AppActions.setDocInAppEnabled({ docInAppEnabled: await isListed(WhiteTypes.DOC_IN_APP) });
}
