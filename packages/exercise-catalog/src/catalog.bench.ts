import { CATALOG_TABLE } from './catalog.generated';
import { readCatalog } from './catalog-table';

export default {
  name: 'reading the catalog',
  run: () => new Map(readCatalog(CATALOG_TABLE).map((exercise) => [exercise.id, exercise])),
  yardstick: () => JSON.parse(CATALOG_TABLE),
  limit: 2,
};
