/*
 * Renders `LineChart` with fixed data and checks the SVG it produces: the path coordinates, the
 * axis labels and the clipping. `renderChart` supplies defaults that a test can override, and
 * returns the `d` of each path in drawing order.
 */
import { screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { plot } from './chartGeometry';
import { LineChart } from './LineChart';

// A fixed width makes the coordinates predictable: the plot runs from x = 20 to 390 - 70 = 320.
jest.mock('@/ui/theme/screenMetrics', () => ({ useScreenWidth: () => 390 }));

const dates = ['2026-03-01', '2026-03-02', '2026-03-03'].map((day) => new Date(day));
/**
 * The values are 2000, 4000 and 6000. On a scale from 0 to 8000 they lie at y = 270, 190 and 110.
 */
const points = dates.map((x, index) => ({ x, y: 2000 * (index + 1) }));
const stroke = { stroke: 'black', strokeWidth: 1, fill: 'black' };

function renderChart(look: Partial<ComponentProps<typeof LineChart>>) {
  const { container } = renderWithProviders(
    <LineChart
      lineData={points}
      dotData={[]}
      min={0}
      max={8000}
      dates={dates}
      formatDate={() => 'Mon'}
      values={[4000]}
      formatValue={String}
      lineStyle={{ stroke: 'black', strokeWidth: 1 }}
      activeScatterStyle={stroke}
      notActiveScatterStyle={stroke}
      legend={[]}
      renderFlyout={() => null}
      clearTooltips={jest.fn()}
      title="Steps"
      describeDot={String}
      {...look}
    />,
  );
  return Array.from(container.querySelectorAll('path'), (path) => path.getAttribute('d'));
}

test('the area lies behind the line and reaches from it to the bottom of the plot', () => {
  // SVG paints in document order, so the area has to come first to lie behind the line.
  const [area, line] = renderChart({ areaStyle: { fill: 'orange', fillOpacity: 0.2 } });
  expect(line).toMatch(/^M20,270.*320,110$/);
  expect(area).toMatch(new RegExp(`^${line}L320,${plot.bottom}.*20,${plot.bottom}Z$`));
});

test.each([
  { look: {}, size: '10px', isAbove: false },
  { look: { areDatesAbove: true, labelSize: 12 }, size: '12px', isAbove: true },
])('the labels of a chart with $look', ({ look, size, isAbove }) => {
  // Without an `areaStyle`, the line is the only path.
  expect(renderChart(look)).toHaveLength(1);
  // `getByText` needs a single match: of the three dates only the middle one gets a label.
  const labels = ['Mon', '4000'].map((text) => screen.getByText(text));
  expect(labels.map((label) => label.style.fontSize)).toEqual([size, size]);
  expect(Number(labels[0]?.getAttribute('y')) < plot.top).toBe(isAbove);
});

test('a line that leaves the scale is cut off before the dates above it', () => {
  // With a maximum of 3000, the value 6000 lies far above the plot, at y = -290. The clip begins
  // at 24, below the dates' baseline at 11.
  renderChart({ max: 3000, areDatesAbove: true });
  const edge = document.querySelector('clipPath > rect');
  const cut = document.querySelector('path')?.closest('[clip-path]');
  expect(cut?.getAttribute('clip-path')).toBe(`url(#${edge?.parentElement?.id})`);
  expect(Number(edge?.getAttribute('y'))).toBeGreaterThan(
    Number(screen.getByText('Mon').getAttribute('y')),
  );
});
