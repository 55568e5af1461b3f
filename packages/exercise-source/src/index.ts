/** Read when the app is built; none of it reaches a phone. */
export { assembleCatalog } from './assemble-catalog';
export { catalogModule, namesModule, searchModule } from './write-catalog';
