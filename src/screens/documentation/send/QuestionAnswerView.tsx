import { View } from 'react-native';

import { SecondLine, Title } from '@/components';

type Props = { question: string; answer: string | undefined };

export const QuestionAnswerView = ({ question, answer }: Props) => (
  <View accessible>
    <SecondLine text={question} />
    <Title text={answer} />
  </View>
);
