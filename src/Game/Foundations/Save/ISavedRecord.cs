namespace Tumbrix.Foundations.Save;

/// <summary>
/// A part of the player's save, which <see cref="PlayerDataManager"/> keeps. To add one, write a class with public fields and their
/// starting values: it is found automatically. The names of class and fields are stored, so they must not change later.
/// </summary>
public interface ISavedRecord;
