import { readdirSync } from 'node:fs';

// Each file of measures/ gives rows: { name, value, unit, limit, floor }, the last three if there are any.
const rows = [];
for (const file of readdirSync('bench/measures')) {
  const { measure } = await import(`./measures/${file}`);
  rows.push(...(await measure()));
}

const isBroken = ({ value, limit }) => value > limit;
const width = Math.max(...rows.map(({ name }) => name.length));
const line = (name, cells) => name.padEnd(width) + cells.map((cell) => cell.padStart(11)).join('');

console.log(line('', ['now', 'limit', 'floor']));
for (const row of rows) {
  const { name, value, limit, floor, unit = '' } = row;
  const cells = [value, limit, floor].map((figure) =>
    figure === undefined ? '' : `${figure} ${unit}`,
  );
  console.log(line(name, cells) + (isBroken(row) ? '   too much' : ''));
}
process.exit(rows.some(isBroken) ? 1 : 0);
