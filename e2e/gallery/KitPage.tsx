/*
 * Draws the brand logo, the two fonts, the buttons in their combinations and the custom icons on
 * one scrolling page without state. The button part comes from crossing two lists, and the icon
 * part from the keys of customIcons, so an icon added there appears here without a change.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BrandLogo } from '@/ui/BrandLogo';
import { Button } from '@/ui/Button';
import { Icon } from '@/ui/Icon';
import { IconButton } from '@/ui/IconButton';
import { customIcons } from '@/ui/icons/customIcons';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/**
 * Crossed with colors below: 3 variants times 4 colours make 12 rows, each holding a normal, a
 * loading and a disabled button. The const assertion keeps the literal types that the Button props
 * need.
 */
const variants = ['contained', 'outlined', 'text'] as const;
const colors = ['primary', 'neutral', 'success', 'tonal'] as const;

/** What the app is drawn with. */
export function KitPage() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <BrandLogo height={50} />
      <Text font="poppins" weight="bold" size={20}>
        Poppins <Text color={theme.colors.secondary[400]}>bold</Text>
      </Text>
      <Text>
        Inter <Text weight="bold">bold</Text> for Łukasz and Zoë
      </Text>
      {variants.map((variant) =>
        colors.map((color) => (
          <View key={variant + color} style={styles.row}>
            <Button {...{ variant, color }} fullWidth={false} icon="material-community/close">
              {color}
            </Button>
            <Button {...{ variant, color }} fullWidth={false} loading>
              busy
            </Button>
            <Button {...{ variant, color }} fullWidth={false} disabled>
              disabled
            </Button>
          </View>
        )),
      )}
      <View style={styles.row}>
        <IconButton icon="material-community/close" label="Close" />
        <IconButton icon="material-community/magnify" label="Search" disabled />
      </View>
      <View style={styles.row}>
        {Object.keys(customIcons).map((name) => (
          <View key={name} style={styles.icon}>
            <Icon name={`custom/${name}`} size={32} masked />
            <Text size={10}>{name}</Text>
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Rows wrap, so the icons flow onto as many lines as they need. On a page 360 wide, the padding
 * leaves 328: three cells of 80 with gaps of 8 take 256, while a fourth would need 344 and moves
 * down.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  icon: { width: 80, alignItems: 'center', gap: 4 },
});
