export { type PackageAmount, parsePackageAmount } from '../barcodes/package-amount';
export {
  type PackagedProduct,
  productHaramReason,
  productHasNutrition,
  typicalDensity,
} from '../barcodes/packaged-product';
export { parseOffProduct } from '../barcodes/parse-product';
export { parseOffSearch } from '../barcodes/parse-search';
export { packagedProductFood } from '../barcodes/product-food';
export { offProductUrl, offSearchUrl } from '../barcodes/product-requests';
