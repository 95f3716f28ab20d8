import { expect, it } from 'vitest';
import template from './number_template.json';
import { PointCloudRecognizer } from './point-cloud-recognizer';

const recognizer = new PointCloudRecognizer();
for (const [name, points] of Object.entries(template)) recognizer.addGesture(name, points);

it.each(Object.entries(template))('knows a %s of another size, in another place and drawn backwards', (name, points) => {
  const moved = [...points].reverse().map((point) => ({ ...point, x: point.x * 3 + 900, y: point.y * 3 - 50 }));
  const { Name, Score } = recognizer.recognize(moved);
  expect(Name).toBe(name);
  expect(Score).toBeLessThan(2);
});

it('says "!" when it knows nothing, and survives a drawing without extent', () => {
  const dot = [
    { x: 5, y: 5 },
    { x: 5, y: 5 },
  ];
  expect(new PointCloudRecognizer().recognize(dot)).toMatchObject({ Name: '!', Score: -1 });
  expect(recognizer.recognize(dot).Score).toBeGreaterThan(0);
});
