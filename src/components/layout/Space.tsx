import { View } from 'react-native';

export const Space = ({ height = 16 }: { height?: number }) => <View style={{ height }} />;
