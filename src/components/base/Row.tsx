import { View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  /** Its share of the free space. */
  ratio?: number;
}

/** Children side by side, pushed to both ends. */
export const Row = ({ ratio, style, ...rest }: Props) => (
  <View
    {...rest}
    style={[{ flex: ratio, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }, style]}
  />
);

/** Children side by side, packed to the right end. */
export const RowStatus = ({ style, ...rest }: Props) => (
  <Row {...rest} style={[{ justifyContent: 'flex-end' }, style]} />
);
