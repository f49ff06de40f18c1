/*
 * Checks the two decisions Text makes for itself: which styles a nested text leaves out, and when
 * one line becomes two.
 */
import { render, screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';
import { Text } from './Text';

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

it('lets a nested text take over what it does not set', () => {
  render(
    <Text font="poppins" size={20} color="red">
      <Text weight="bold">bold</Text>
      <Text color="blue">blue</Text>
    </Text>,
  );
  // toEqual rather than toMatchObject, as a size or colour set here would hide the outer one.
  // Poppins comes through the context.
  expect(styleOf('bold')).toEqual({ fontFamily: 'Poppins-Bold', fontWeight: 'bold' });
  expect(styleOf('blue')).toEqual({ color: 'blue' });
});

it('gives large letters a second line, unless they may not grow', () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  render(
    <>
      <Text numberOfLines={1}>row</Text>
      <Text numberOfLines={1} maxFontSizeMultiplier={1.5}>
        title
      </Text>
    </>,
  );
  expect(screen.getByText('row')).toHaveProp('numberOfLines', 2);
  // Any maxFontSizeMultiplier keeps the single line, even at scale 2.
  expect(screen.getByText('title')).toHaveProp('numberOfLines', 1);
});
