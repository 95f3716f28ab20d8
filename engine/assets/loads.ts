/** Counts what is being loaded, so that whoever runs the time can let it stand still meanwhile. */
class Loads {
  pending = 0;

  track<T>(load: Promise<T>): Promise<T> {
    this.pending += 1;
    const done = () => {
      this.pending -= 1;
    };
    load.then(done, done);
    return load;
  }
}

export const loads = new Loads();
