const { testEnvironment } = require('react-native/jest-preset');

// Giving back its memory piece by piece takes a worker so long that Jest believes it stuck.
const isWorker = require.main.filename.includes('jest-worker');
if (isWorker) process.once('exit', () => process.exit());

module.exports = require(testEnvironment);
