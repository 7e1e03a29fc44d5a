import type { CustomDoneScreenParams } from '@/navigation/done/CustomDoneScreen.types';
import type { CustomErrorScreenParams } from '@/navigation/error/CustomErrorScreen.types';
import type { StackScreenProps } from '@/navigation/StackScreen.types';
import type { FormQuestion } from '@/services/DocInAppService.types';

import type { Answers } from './Answers';

/** `title` is shown in the header. `product` identifies the bank's form. */
type Documents = { title?: string; product: string };

export type DocInAppStackParams = {
  DIAFormScreen: Documents;
  DIAConfirmScreen: Documents & { questions: readonly FormQuestion[]; answers: Answers };
  DIATyCScreen: Documents & { answers: Answers };
  CustomErrorScreen: CustomErrorScreenParams | undefined;
  CustomDoneScreen: CustomDoneScreenParams | undefined;
};

type Route = keyof DocInAppStackParams;

export type DocInAppScreenProps<Name extends Route> = StackScreenProps<DocInAppStackParams, Name>;
