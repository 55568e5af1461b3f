export { assembleCatalog } from './assemble-catalog';
export { catalogModule, namesModule, searchModule } from './write-catalog';
