// Jest cannot run import(): this mark makes Babel write it as require().
const importAsRequire = () => ({
  pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true),
});

module.exports = {
  presets: ['expo/internal/babel-preset'],
  env: { test: { plugins: [importAsRequire] } },
};
