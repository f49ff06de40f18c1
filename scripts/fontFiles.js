const weights = {
  Thin: 100,
  Light: 300,
  Regular: 400,
  Medium: 500,
  SemiBold: 600,
  Bold: 700,
  Black: 900,
};

/** The files of each font family that src/ui/theme.ts names. */
exports.textFonts = ['Inter', 'Poppins'].flatMap((name) =>
  Object.entries(weights).map(([style, weight]) => ({
    family: `${name}-${style}`,
    weight,
    path: `./node_modules/@expo-google-fonts/${name.toLowerCase()}/${weight}${style}/${name}_${weight}${style}.ttf`,
  })),
);

const icons = './node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons';

/** The icon fonts under the names that they carry inside, the only ones that iOS knows. */
exports.iconFonts = [
  {
    set: 'material',
    weight: 400,
    family: 'MaterialIcons-Regular',
    path: `${icons}/Fonts/MaterialIcons.ttf`,
    codes: `${icons}/glyphmaps/MaterialIcons.json`,
  },
  {
    set: 'material-community',
    weight: 400,
    family: 'MaterialDesignIcons',
    path: `${icons}/Fonts/MaterialCommunityIcons.ttf`,
    codes: `${icons}/glyphmaps/MaterialCommunityIcons.json`,
  },
];
