import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Text } from './Text';

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

it('lets a nested text take over what it does not set', () => {
  render(
    <Text font="poppins" size={20} color="red">
      <Text weight="bold">bold</Text>
      <Text color="blue">blue</Text>
    </Text>,
  );
  expect(styleOf('bold')).toEqual({ fontFamily: 'Poppins-Bold', fontWeight: 'bold' });
  expect(styleOf('blue')).toEqual({ color: 'blue' });
});
