import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startI18n } from './i18n';
import { RichText } from './RichText';

beforeAll(() => startI18n('en'));

it('draws the words of each tag with its element', () => {
  const open = jest.fn();
  render(
    <Text testID="line">
      <RichText
        i18nKey="common:updateTerms.checkboxLabel.TERMS"
        tags={{ Link: <Text onPress={open} /> }}
      />
    </Text>,
  );
  expect(screen.getByTestId('line')).toHaveTextContent('I agree with the Terms and Conditions');
  fireEvent.press(screen.getByText('Terms and Conditions'));
  expect(open).toHaveBeenCalledTimes(1);
});

it.each(['<strong>Acme</strong>', '{{companyName}}', 'A & B < C'])(
  'shows the company name %s as it is typed',
  (companyName) => {
    render(
      <Text>
        <RichText
          i18nKey="login:hasAccount.disclaimer"
          values={{ companyName }}
          tags={{ strong: <Text /> }}
        />
      </Text>,
    );
    expect(screen.getByText(companyName)).toBeOnTheScreen();
  },
);
